import type { BadgeProps } from '@/components/ui/Badge';
import type { AppSubmissionStatus } from '../services/shopAdminApi';

interface Chip {
  content: string;
  variant: NonNullable<BadgeProps['variant']>;
}

const statusInfo: Record<string, Chip | undefined> = {
  new: { content: 'zudovod:status_received', variant: 'warning' },
  reject_request: { content: 'zudovod:status_update', variant: 'warning' },
  processing: { content: 'zudovod:status_processing', variant: 'warning' },
  waiting: { content: 'zudovod:status_submitted', variant: 'warning' },
  review: { content: 'zudovod:status_review', variant: 'warning' },
  published: { content: 'zudovod:status_published', variant: 'success' },
  rejected: { content: 'zudovod:status_rejected', variant: 'danger' },
};
const unfinished: Chip = { content: 'zudovod:status_unfinished', variant: 'warning' };

/** From here on the merchant has done their part. */
const HANDED_IN = 4;
const LAST_STEP = 5;

type Listing = Partial<AppSubmissionStatus>;
/** The server sends numbers and texts. */
const stepOf = ({ step }: Listing) => Number(step) || 0;

export const isBegun = (listing: Listing) => stepOf(listing) > 0;
export const isHandedIn = (listing: Listing) => stepOf(listing) >= HANDED_IN;

/** What a store's badge says. */
export const chipOf = (listing: Listing) =>
  (isHandedIn(listing) && statusInfo[listing.status ?? '']) || unfinished;

export const isPublished = (listings: Listing[]) =>
  listings.some((each) => each.status === 'published' && stepOf(each) === LAST_STEP);
