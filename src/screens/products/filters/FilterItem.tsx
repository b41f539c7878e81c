import { Accordion } from '@/components/ui/Accordion';
import { CheckList, SizeGrid, SwatchGrid } from './ChoiceGrid';
import { PriceRange } from './PriceRange';
import type { ListFilter } from './types';

const views = { list: CheckList, color: SwatchGrid, size: SizeGrid };

/** One filter, closed until it is wanted; what is chosen of it shows all the same. */
export const FilterItem = ({ title, summary, kind, price, ...choices }: ListFilter) => {
  const Choices = views[kind === 'price' ? 'list' : kind];
  return (
    <Accordion title={title} subTitle={summary} style={{ paddingHorizontal: 0 }}>
      {price ? <PriceRange {...price} /> : <Choices {...choices} />}
    </Accordion>
  );
};
