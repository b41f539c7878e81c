export const ACTIONS_TYPE = {
  /** Products to show as cards, by their ids. */
  SHOW_PRODUCTS: 'show_products',
  /** Questions to begin with, by the keys of their texts. */
  SUGGESTION_CHIPS: 'suggestion_chips',
  /** What the shopper has just put into the cart. */
  INFORM_ADD_TO_CART: 'inform_add_to_cart',
  /** Labels of what to do next. */
  INFORM_ADD_TO_CART_CTA: 'inform_add_to_cart_cta',
  /** Ids again, for an answer that shows no products otherwise. */
  SUGGEST_RELEVANT_PRODUCTS: 'suggest_relevant_products',
} as const;

interface ConciergeAction {
  type: string;
  /** Its form depends on the type; it comes from outside, so look before you use it. */
  data?: unknown;
}

export interface ConciergeMetadata {
  /** The request that a message answers, or that sent it. */
  request_id?: string;
  /** A picture that the shopper has sent along. */
  image_url?: string;
  /** On the last piece of an answer. */
  last_chunk?: boolean;
  /** Of an answer. */
  actions?: ConciergeAction[];
  /** Of a request. */
  action?: ConciergeAction;
}

export interface ConciergeMessage {
  id: string;
  role: 'human' | 'assistant';
  /** Markdown in the assistant's. */
  message: string;
  metadata?: ConciergeMetadata;
  /** Written on this device since the chat was opened; the service has an id of its own for it. */
  isLocal?: boolean;
  /** What became of a question: it was not sent, or nobody answered. */
  trouble?: 'unsent' | 'unanswered';
}

/** What is asked of the assistant. */
export interface ConciergeRequest {
  message: string;
  /** Wants the answer as a whole, by the request's own answer. */
  no_stream?: boolean;
  /** "trigger" for a notice. */
  type?: string;
  metadata?: ConciergeMetadata;
}

/** A piece of an answer. */
export interface ConciergeStreamEvent {
  /** "connect" and "close" tell of the stream itself. */
  type?: string;
  message?: string;
  metadata?: ConciergeMetadata;
}
