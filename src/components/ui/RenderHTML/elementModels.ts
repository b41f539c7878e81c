import {
  defaultHTMLElementModels as models,
  HTMLContentModel,
  HTMLElementModel,
} from '@native-html/render';

const mixed = { contentModel: HTMLContentModel.mixed } as const;
const block = { contentModel: HTMLContentModel.block } as const;

/** How elements are laid out, where the renderer would do it otherwise or leave them out. */
export const elementModels = {
  br: models.br.extend(block),
  caption: models.caption.extend(block),
  center: HTMLElementModel.fromCustomModel({
    tagName: 'center',
    ...block,
    mixedUAStyles: { textAlign: 'center' },
  }),
  details: models.details.extend(block),
  fieldset: models.fieldset.extend(block),
  form: models.form.extend(mixed),
  iframe: HTMLElementModel.fromCustomModel({ tagName: 'iframe', ...block, isOpaque: true }),
  img: models.img.extend(mixed),
  legend: models.legend.extend(block),
  summary: models.summary.extend({ ...block, mixedUAStyles: { fontWeight: 'bold' } }),
  svg: models.svg.extend(mixed),
  title: models.title.extend(mixed),
};

/** Code, controls, and words for browsers that can't play something: nobody is meant to read them. */
const SILENT = new Set(
  'script style template noscript head base link meta button input select datalist textarea meter progress audio video canvas object embed'.split(
    ' ',
  ),
);

/** Whether the renderer would leave out an element that holds words for the reader. */
export const isUnknown = (name: string) => {
  const model = { ...models, ...elementModels }[name as keyof typeof models];
  return !SILENT.has(name) && (model?.contentModel ?? 'none') === 'none';
};
