export type CampaignId = number | string;
export type CampaignKind = 'manual' | 'auto';

/** A push campaign of the merchant's. */
export interface AdminNotification {
  id: CampaignId;
  title?: string | null;
  message?: string | null;
  image?: string | null;
  /** "auto" for those that the server sends by itself; others were sent at once or at a set time. */
  type?: 'manual' | 'schedule' | 'auto';
  /** What makes the server send it. */
  auto_type?: string | null;
  /** Of an automated one "in_progress" while it runs, else "draft". */
  status?: string | null;
  segment_name?: string | null;
  /** How many devices it went to. */
  total_device?: number | null;
  /** Of an automated one its last start. */
  updated_at?: string | null;
  redirect_page?: string | null;
  redirect_id?: string | null;
  /** Page and id as one design link. */
  redirect_to?: string | null;
  target_device?: 'ios' | 'android' | 'all' | null;
  /** How long after its trigger an automated one goes out. */
  timer?: number | string | null;
  time_unit?: string | null;
  /** What a clock in `timezone` shows when it goes out: "2026-03-10 09:00". */
  schedule_time?: string | null;
  /** As "(GMT+05:30) Mumbai" while it is written, "+05:30" when it is sent. */
  timezone?: string | null;
}

/** The campaign that is being written, as it is sent. A copy carries the other members of its original. */
export interface NotificationSendPayload extends Omit<AdminNotification, 'id'> {
  sent_to_android: boolean;
  sent_to_ios: boolean;
  schedule_time?: string;
}

export interface AdminNotificationListParams {
  /** A text to search for. */
  title: string;
  type: CampaignKind;
  order_by: 'created_at';
  order_type?: 'desc' | 'asc';
  status?: string[];
  auto_type?: string[];
}

export interface CampaignPage {
  data: AdminNotification[];
  next_page?: string | number | null;
}

/** The devices that can receive a push. */
export interface NotificationDeviceCount {
  total?: number;
  android?: number;
  ios?: number;
}

export interface StatusChange {
  notificationId: CampaignId;
  sent_to_android: boolean;
  sent_to_ios: boolean;
  /** "draft" starts a campaign, false stops it. */
  status: 'draft' | false;
}
