import type { Domain } from '../data/shops';
import { hosts } from '../hosts';
import { kept } from '../state';

/** The shops that have been moved to the current design format. */
export const migrated = () => kept('migrated', () => new Set<Domain>());

/** One shop begins with the old one. */
export const hasOldDesign = (domain: Domain) => domain === hosts.harbor && !migrated().has(domain);
