/** What customers wrote. It fits any product; each one shows some of it. */
export const opinions = [
  {
    author: 'Ines Albrecht',
    createdAt: '2025-12-04T18:20:00Z',
    rating: 5,
    title: 'Better than the picture',
    content:
      'It came well packed and in two days. I had wondered about the colour, which looks warmer in daylight than on my phone. My sister has ordered the same one since.',
  },
  {
    author: 'Rafael Duarte',
    createdAt: '2025-11-19T07:45:00Z',
    rating: 4,
    title: '',
    content: 'Good work, honest material. One star less because I had to wait for it.',
  },
  {
    author: 'Greta',
    createdAt: '2025-11-02T12:10:00Z',
    rating: 5,
    title: 'Every day since',
    content: 'Used every day since it arrived and it still looks new.',
  },
  {
    author: 'Owen Price',
    createdAt: '2025-10-11T20:05:00Z',
    rating: 3,
    title: 'Smaller than I thought',
    content:
      'Nicely made, but measure first. I kept it for the kitchen instead of the hall, and there it is just right.',
  },
  {
    author: 'Yuki T.',
    createdAt: '2025-09-23T09:30:00Z',
    rating: 5,
    title: '',
    content: 'A present for my father, who never says anything. He said it was nice.',
  },
];

export const questions = [
  {
    author: 'Paula',
    createdAt: '2025-11-28T16:00:00Z',
    title: '',
    content: 'Does it come in a box that I can give away as it is?',
  },
  {
    author: 'Henrik S.',
    createdAt: '2025-10-30T08:15:00Z',
    title: '',
    content: 'Is it made in the same workshop as last year?',
  },
];
