// For the new customer accounts, an API of its own beside the Storefront API.
const money = 'amount currencyCode';
const value = `value { ... on MoneyV2 { ${money} } ... on PricingPercentageValue { percentage } }`;

const lines = `nodes {
  id title quantity productId
  totalPrice { ${money} }
  price { ${money} }
  sku variantTitle refundableQuantity variantId
  variantOptions { name value }
  customAttributes { key value }
  image { id url width height }
  totalDiscount { ${money} }
  discountAllocations {
    ... on DiscountAllocation {
      allocatedAmount { ${money} }
      discountApplication {
        ... on DiscountCodeApplication {
          allocationMethod targetType targetSelection code
          ${value}
        }
      }
    }
  }
}
pageInfo { hasNextPage endCursor }`;

const order = `id statusPageUrl name financialStatus fulfillmentStatus
  cancelReason processedAt phone email
  lineItems(first: 20) { ${lines} }
  discountApplications(first: 5) { nodes { targetType ${value} } }
  totalPrice { ${money} }
  totalRefunded { ${money} }
  subtotal { ${money} }
  totalShipping { ${money} }
  totalTax { ${money} }
  shippingAddress {
    formatted name firstName lastName address1 address2 city province zip phoneNumber country
  }
  fulfillments(first: 10) {
    nodes {
      status latestShipmentStatus estimatedDeliveryAt isPickedUp requiresShipping
      events(first: 10) { nodes { status } }
      trackingInformation { company number url }
    }
  }`;

export const queryOrdersHeadlessDocument = `
  query queryOrders($cursor: String) {
    customer {
      orders(first: 50, sortKey: PROCESSED_AT, reverse: true, after: $cursor) {
        nodes { ${order} }
        pageInfo { endCursor hasNextPage }
      }
    }
  }`;

/** The lines that follow those an order came with. */
export const queryOrderLinesDocument = `
  query queryOrderLines($id: ID!, $cursor: String) {
    order(id: $id) { lineItems(first: 100, after: $cursor) { ${lines} } }
  }`;
