import { escapeHtml, page } from '../http';

const style = `<style>
  :root { color-scheme: light; font: 16px/1.5 system-ui, sans-serif; color: #2b2a28; }
  body { max-width: 36rem; margin: 0 auto; padding: 24px 16px; }
  h1 { font-size: 1.5rem; line-height: 1.25; }
  img { max-width: 100%; border-radius: 12px; }
  a { color: #2f5d50; }
  label { display: block; margin: 16px 0; }
  input { box-sizing: border-box; width: 100%; padding: 12px; font: inherit; border: 1px solid #b9b2a6; border-radius: 8px; }
  button { width: 100%; min-height: 48px; font: inherit; font-weight: 600; color: #fff; background: #2f5d50; border: 0; border-radius: 24px; }
  dl { display: grid; grid-template-columns: 1fr auto; row-gap: 8px; }
  dd { margin: 0; padding-inline-start: 16px; text-align: end; }
  .total { font-weight: 600; border-top: 1px solid #e7e1d6; padding-top: 8px; }
  [role=alert] { color: #a3271d; }
  @media (max-width: 480px) { html { scrollbar-width: none; } } /* as on phones */
</style>`;

/** A page in the shop's look. The title is plain text, the body is HTML. */
export const shopPage = (title: string, body: string, status = 200) =>
  page(escapeHtml(title), `${style}<main><h1>${escapeHtml(title)}</h1>${body}</main>`, status);
