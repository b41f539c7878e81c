interface Notification {
  id: number;
  title: string;
  title_key: string;
  message: string;
  message_key: string;
  image: string;
  is_read: 0 | 1;
  updated_at: string;
  action_time: string;
  redirect_page: string;
  redirect_id: string;
}

const note = (id: number, members: Partial<Notification>): Notification => ({
  id,
  title: '',
  title_key: '',
  message: '',
  message_key: '',
  image: '',
  is_read: 0,
  updated_at: new Date(Date.UTC(2025, 11, 1) + id * 43_200_000).toISOString(),
  action_time: '',
  redirect_page: '',
  redirect_id: '',
  ...members,
});

/** News of the shop, and news of orders, which name their texts by key. Enough for two pages. */
export const seedNotifications = () => [
  note(30, {
    title_key: 'order_fulfillment',
    message: 'Order #1038',
    message_key: 'order_fulfillment_description',
  }),
  note(29, {
    title_key: 'order_creation',
    message: 'Order #1038',
    message_key: 'order_creation_description',
  }),
  note(28, {
    title: 'The sale has begun',
    message: 'Last pieces and last season, at smaller prices.',
    redirect_page: 'collection',
    redirect_id: 'handle-sale',
  }),
  ...Array.from({ length: 24 }, (_, index) =>
    note(27 - index, {
      title: 'New in the journal',
      message: `Story number ${24 - index} is waiting for you.`,
      is_read: 1,
    }),
  ),
];
