// Takes over the API descriptions of a newer version, without their long texts:
// npm pack @shopify/hydrogen-react && tar xzf shopify-hydrogen-react-*.tgz && npx tsx demo/graphql/describe.ts package
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { buildClientSchema, printSchema } from 'graphql';

const [, , folder = 'package'] = process.argv;

const withoutTexts = (key: string, value: unknown) => {
  if (key === 'description') return undefined;
  return key === 'deprecationReason' && value ? 'No longer supported' : value;
};

const notice = '# Copyright 2023-present, Shopify Inc. The licence stands in LICENSE.md.\n\n';

for (const name of ['storefront', 'customer-account']) {
  const source = readFileSync(join(folder, `${name}.schema.json`), 'utf8');
  const schema = buildClientSchema(JSON.parse(source, withoutTexts));
  writeFileSync(join(__dirname, `${name}.graphql`), `${notice}${printSchema(schema)}\n`);
}
