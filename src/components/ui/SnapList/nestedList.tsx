import type { FlatList, FlatListProps } from 'react-native';

interface NestedList {
  // oxlint-disable-next-line typescript/no-explicit-any -- lists of every kind
  ref?: (list: FlatList<any> | null) => void;
  // oxlint-disable-next-line typescript/no-explicit-any
  CellRendererComponent?: FlatListProps<any>['CellRendererComponent'];
}

/** What a long list is given that scrolls with the list around it; only browsers need it. */
export const nestedList: NestedList = {};
