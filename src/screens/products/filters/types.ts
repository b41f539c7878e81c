import type { Range } from '@/components/ui/RangeSlider';

export interface FilterChoice {
  id: string;
  label: string;
  /** How many products it leaves. */
  count?: number;
  /** Of a swatch. */
  color?: string;
  isChosen: boolean;
}

/** Something that a list can be narrowed by, whoever narrows it. */
export interface ListFilter {
  id: string;
  title: string;
  /** What is chosen of it, in words. */
  summary: string;
  kind: 'list' | 'color' | 'size' | 'price';
  choices: FilterChoice[];
  onChoose: (id: string) => void;
  /** Of a price. */
  price?: {
    min: number;
    max: number;
    /** Missing while none is chosen. */
    chosen?: Range;
    write: (amount: number) => string;
    onChange: (range: Range) => void;
  };
}
