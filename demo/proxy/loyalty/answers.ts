/*
 * Shapes what the loyalty routes send: texts in one language, lists cut into pages, the newest
 * first. The language is shared state: the request for localizations sets it, and `answer` reads
 * it for whatever follows.
 */
import { translated } from '../../graphql/context';
import { ok, type Call, type Route } from '../../http';
import { kept } from '../../state';
import type { Entry } from './books';

const spoken = () => kept('loyalty language', () => ({ language: 'en' }));

/** The app has texts of its own for the programme. Its other requests name no language: they mean the same one. */
export const localizations: Route['answer'] = ({ url }) => {
  spoken().language = url.searchParams.get('locale')?.slice(0, 2) ?? 'en';
  return ok({});
};

export const answer = (data: unknown) => {
  const { language } = spoken();
  // `stringify` gives undefined for undefined, which `parse` would not take; hence the null. The
  // trip also drops undefined members, which is how callers hide fields such as `spent`.
  const written = JSON.stringify(data ?? null);
  return ok(JSON.parse(written, (_, member) => translated(member, language)));
};

export const page = <Item>({ url }: Call, all: Item[]) => {
  // Missing, zero or unreadable numbers fall back to page 1 and 20 items. Page 3 of 20 is the
  // slice from 40 to 60; an empty list has 0 pages.
  const number = Math.max(1, Number(url.searchParams.get('page')) || 1);
  const size = Math.max(1, Number(url.searchParams.get('perPage')) || 20);
  return {
    currentPage: number,
    totalPages: Math.ceil(all.length / size),
    items: all.slice((number - 1) * size, number * size),
  };
};

/**
 * The sort is stable, so reversing first puts the later of two entries with the same time on top.
 */
export const newestFirst = <Dated extends { createdAt: string }>(list: Dated[]) =>
  list.toReversed().toSorted((a, b) => Date.parse(b.createdAt) - Date.parse(a.createdAt));

/**
 * Numbered before paging: of 25 entries the newest is 25, and an entry has the same number
 * whichever page size is asked for.
 */
export const historyPage = (call: Call, entries: Entry[]) =>
  answer(
    page(
      call,
      newestFirst(entries).map((entry, index) => ({
        ...entry,
        id: entries.length - index,
        spent: undefined,
      })),
    ),
  );
