import {
  pushCartPicture,
  pushCustomPicture,
  pushInactivePicture,
  pushNewPicture,
  pushWelcomePicture,
} from '../icons';

/** The pictures of what makes the server send a campaign. */
export const triggerPictures = new Map([
  ['welcome_new_user', pushWelcomePicture],
  ['abandoned_cart', pushCartPicture],
  ['inactive_user', pushInactivePicture],
  ['custom', pushCustomPicture],
]);

interface NewNotification {
  title: string;
  description: string;
  image: string;
  auto_type: string;
}

/** What a merchant can begin to write. Those for a segment of customers are made in the web admin. */
export const notificationCreateList: Record<'manual' | 'automated', NewNotification[]> = {
  manual: [
    {
      title: 'zudovod_notif:new',
      description: 'zudovod_notif:new_description',
      image: pushNewPicture,
      auto_type: 'manual',
    },
  ],
  automated: [
    {
      title: 'zudovod_notif:welcome_offer',
      description: 'zudovod_notif:welcome_offer_description',
      image: pushWelcomePicture,
      auto_type: 'welcome_new_user',
    },
    {
      title: 'zudovod_notif:abandoned_cart',
      description: 'zudovod_notif:abandoned_cart_description',
      image: pushCartPicture,
      auto_type: 'abandoned_cart',
    },
    {
      title: 'zudovod_notif:inactive_user',
      description: 'zudovod_notif:inactive_user_description',
      image: pushInactivePicture,
      auto_type: 'inactive_user',
    },
  ],
};

interface AutomatedDefaults {
  pageTitle: string;
  pageDescription: string;
  title: string;
  message: string;
  /** What the time is counted from. */
  timePeriod?: string;
  time_unit?: string;
  timer?: string;
}

/** What an automated campaign begins with. All texts are keys. */
export const automatedNotificationDefaults = new Map<string, AutomatedDefaults>([
  [
    'welcome_new_user',
    {
      pageTitle: 'zudovod_notif:pagename_welcome_offer',
      pageDescription: 'zudovod_notif:welcome_offer_description',
      title: 'zudovod_notif:default_welcome_offer_title',
      message: 'zudovod_notif:default_welcome_offer_description',
      timePeriod: 'zudovod_notif:helptext_welcome_offer',
      time_unit: 'minute',
      timer: '2',
    },
  ],
  [
    'abandoned_cart',
    {
      pageTitle: 'zudovod_notif:pagename_abandoned_cart',
      pageDescription: 'zudovod_notif:abandoned_cart_description',
      title: 'zudovod_notif:default_abandoned_cart_title',
      message: 'zudovod_notif:default_abandoned_cart_description',
      timePeriod: 'zudovod_notif:helptext_abandoned_cart',
      time_unit: 'hour',
      timer: '2',
    },
  ],
  [
    'inactive_user',
    {
      pageTitle: 'zudovod_notif:pagename_inactive_user',
      pageDescription: 'zudovod_notif:inactive_user_description',
      title: 'zudovod_notif:default_inactive_user_title',
      message: 'zudovod_notif:default_inactive_user_description',
      timePeriod: 'zudovod_notif:helptext_inactive_user',
      time_unit: 'day',
      timer: '15',
    },
  ],
  [
    'custom',
    {
      pageTitle: 'zudovod_notif:pagename_custom_notification',
      pageDescription: 'zudovod_notif:custom_notification_description',
      title: 'zudovod_notif:default_inactive_user_title',
      message: 'zudovod_notif:default_inactive_user_description',
    },
  ],
]);
