export interface Opinion {
  author: string;
  createdAt: string;
  title: string;
  content: string;
  rating?: number;
  /** Two letters. */
  country?: string;
  totalLikes?: number;
  totalDislikes?: number;
  reply?: { reply: string };
}

/** What customers wrote. It fits any product; each one shows some of it. */
export const opinions: Opinion[] = [
  {
    author: 'Ines Albrecht',
    country: 'DE',
    totalLikes: 12,
    totalDislikes: 1,
    createdAt: '2025-12-04T18:20:00Z',
    rating: 5,
    title: 'Better than the picture',
    content:
      'It came well packed and in two days. I had wondered about the colour, which looks warmer in daylight than on my phone. My sister has ordered the same one since.',
  },
  {
    author: 'Rafael Duarte',
    country: 'PT',
    totalLikes: 4,
    reply: {
      reply: 'You are right, it took us too long. The next batch is in the warehouse already.',
    },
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
    country: 'GB',
    totalLikes: 23,
    totalDislikes: 2,
    createdAt: '2025-10-11T20:05:00Z',
    rating: 3,
    title: 'Smaller than I thought',
    content:
      'Nicely made, but measure first. I kept it for the kitchen instead of the hall, and there it is just right.',
  },
  {
    author: 'Yuki T.',
    country: 'JP',
    totalLikes: 31,
    createdAt: '2025-09-23T09:30:00Z',
    rating: 5,
    title: '',
    content: 'A present for my father, who never says anything. He said it was nice.',
  },
];

export const questions: Opinion[] = [
  {
    author: 'Paula',
    reply: {
      reply: 'Yes, in a plain brown box with a ribbon. Tell us at checkout if you want a card.',
    },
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

/** Who else rated, and what most people write: little. */
export const raters = [
  'Ana',
  'Ben W.',
  'Chiara',
  'Dev',
  'Elin',
  'Farid',
  'Grace H.',
  'Hugo',
  'Iris',
];
export const remarks = ['As described.', 'Lovely.', '', 'Arrived quickly.', 'Would buy again.', ''];
