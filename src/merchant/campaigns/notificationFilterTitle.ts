/** The key of each option's label, in the order of the filter sheet. */
export const notificationFilterTitle = {
  /** Of manual campaigns. */
  status: new Map([
    ['in_progress', 'zudovod_notif:in_progress'],
    ['scheduled', 'zudovod_design:scheduled'],
    ['done', 'zudovod_notif:done'],
  ]),
  /** What sets off automated ones … */
  type: new Map([
    ['welcome_new_user', 'zudovod_notif:welcome_offer'],
    ['inactive_user', 'zudovod_notif:inactive_user'],
    ['abandoned_cart', 'zudovod_notif:abandoned_cart'],
  ]),
  /** … and whether they run. */
  activation: new Map([
    ['in_progress', 'zudovod_notif:running'],
    ['draft', 'zudovod_notif:stopped'],
  ]),
};
