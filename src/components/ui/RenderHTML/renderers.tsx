import type { CustomBlockRenderer } from '@native-html/render';
import { Film, Frame } from './Frame';
import { hideWords, mendColors, mendLines } from './mendWords';
import { Drawing, Picture } from './Picture';
import { Cell, Table } from './Table';

/** Here all is read and nothing drawn yet. */
const Body: CustomBlockRenderer = ({ TDefaultRenderer, ...props }) => {
  hideWords(props.tnode);
  return <TDefaultRenderer {...props} />;
};

/** For a text that was written for this very screen. */
export const renderers = {
  body: Body,
  img: Picture,
  svg: Drawing,
  iframe: Frame,
  video: Film,
  table: Table,
  td: Cell,
  th: Cell,
};

const WebsiteBody: CustomBlockRenderer = (props) => {
  const { color, lineHeight } = props.tnode.styles.nativeTextFlow;
  mendColors(props.tnode, color);
  if (lineHeight) mendLines(props.tnode);
  return <Body {...props} />;
};

/** For one that was written for a website. */
export const websiteRenderers = { ...renderers, body: WebsiteBody };
