import type { CustomBlockRenderer } from '@native-html/render';
import { Film, Frame } from './Frame';
import { mendColors, mendLines } from './mendWords';
import { Drawing, Picture } from './Picture';
import { Cell, Table } from './Table';

/** For a text that was written for this very screen. */
export const renderers = {
  img: Picture,
  svg: Drawing,
  iframe: Frame,
  video: Film,
  table: Table,
  td: Cell,
  th: Cell,
};

/** Here all is read and nothing drawn yet. */
const Body: CustomBlockRenderer = ({ TDefaultRenderer, ...props }) => {
  const { color, lineHeight } = props.tnode.styles.nativeTextFlow;
  mendColors(props.tnode, color);
  if (lineHeight) mendLines(props.tnode);
  return <TDefaultRenderer {...props} />;
};

/** For one that was written for a website. */
export const websiteRenderers = { ...renderers, body: Body };
