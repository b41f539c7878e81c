import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { usePaused } from '@/utils/usePaused';
import { GooglePlacesService, type PlaceSuggestion } from './GooglePlacesService';

const NONE: PlaceSuggestion[] = [];

/** Addresses that begin like a text, asked for when the typing pauses. */
export function useAddressSuggestions(typed: string) {
  const text = typed.trim();
  const input = usePaused(text);
  const { data, isError, isFetching, refetch } = useQuery({
    queryKey: ['places', 'suggestions', { input }],
    queryFn: () => GooglePlacesService.getAddressSuggestions(input),
    enabled: input !== '',
    placeholderData: keepPreviousData, // the rows don't flicker at each letter
  });
  const suggestions = text === '' || isError ? NONE : (data ?? NONE);
  return {
    suggestions,
    isError: isError && text !== '',
    isWaiting: text !== '' && (isFetching || input !== text),
    isNone: data?.length === 0,
    refetch,
  };
}
