import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { englishResources } from '@/i18n/resources';
import type { TranslationResources } from '@/i18n/translator';

const namespaces = [...Object.keys(englishResources), 'zudovod'].join('|');
const keys = new RegExp(`['"\`](${namespaces}):([\\w-]+)['"\`]`, 'g');

/** Every text that the code asks for by its whole key. */
export const textsInCode = () =>
  readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file) && !/\.test\.tsx?$|resources|testing/.test(file))
    .flatMap((file) =>
      [...readFileSync(join('src', file), 'utf8').matchAll(keys)].map(([, name = '', key = '']) => {
        const namespace = name === 'zudovod' ? 'demoapp' : name;
        const text = (englishResources as TranslationResources)[namespace]?.[key];
        return { file, namespace, key, text };
      }),
    );
