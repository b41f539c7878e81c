/** The shop's page at Google, as the app that reads it tells. */
export const googleReviews = {
  url: 'https://maps.google.com/?q=Linden+%26+Loft',
  name: 'Linden & Loft',
  rating: 4.8,
  reviewsNumber: 312,
  reviews: [
    {
      authorName: 'Karin Holm',
      reviewTime: '2 weeks ago',
      rating: 5,
      text: 'I came in for a lamp and stayed for an hour. They let me carry three of them to the window to see the light. The one I took home is the one I had not looked at first. Go on a weekday, when the workshop at the back is open and somebody is throwing cups.',
    },
    {
      authorName: 'Tomás Vidal',
      reviewTime: 'a month ago',
      rating: 5,
      text: 'A mug arrived with a crack. The new one was here two days later.',
    },
    {
      authorName: 'Priya N.',
      reviewTime: '3 months ago',
      rating: 4,
      text: 'Beautiful shop, narrow door. Leave the pram outside.',
    },
  ],
};
