import type { Shape } from './pen';
import * as wear from './shapes/accessories';
import * as bath from './shapes/bath';
import * as clothes from './shapes/clothes';
import * as kitchen from './shapes/kitchen';
import * as lights from './shapes/lights';
import * as living from './shapes/living';
import * as paper from './shapes/paper';
import * as plants from './shapes/plants';

/** What each product looks like, by its handle. */
export const looks: Record<string, Shape> = {
  'linen-shirt': clothes.shirt,
  'organic-tee': clothes.tee,
  'breton-top': clothes.bretonTop,
  'denim-overshirt': clothes.overshirt,
  'lambswool-jumper': clothes.jumper,
  'merino-cardigan': clothes.cardigan,
  'wide-linen-trousers': clothes.wideTrousers,
  'everyday-chinos': clothes.chinos,
  'wrap-dress': clothes.wrapDress,
  'linen-pinafore': clothes.pinafore,
  'pleated-skirt': clothes.skirt,
  'rain-jacket': clothes.rainJacket,
  'quilted-vest': clothes.vest,
  'cotton-pyjamas': clothes.pyjamas,

  'canvas-tote': wear.tote,
  'canvas-sneakers': wear.sneakers,
  'waxed-backpack': wear.backpack,
  'market-basket': wear.marketBasket,
  weekender: wear.weekender,
  'wool-cap': wear.cap,
  'ribbed-beanie': wear.beanie,
  'lambswool-scarf': wear.scarf,
  'merino-socks': wear.socks,
  'felt-slippers': wear.slippers,
  'garden-boots': wear.boots,
  'storm-umbrella': wear.umbrella,
  'leather-wallet': wear.wallet,

  'ceramic-mug': kitchen.mug,
  'espresso-cups': kitchen.espressoCups,
  'dinner-plates': kitchen.plates,
  'serving-bowl': kitchen.bowl,
  'stoneware-teapot': kitchen.teapot,
  'glass-carafe': kitchen.carafe,
  'enamel-kettle': kitchen.kettle,
  'iron-pan': kitchen.pan,
  'chopping-board': kitchen.board,
  'storage-jars': kitchen.jars,
  'tea-towel': kitchen.teaTowel,
  'linen-apron': kitchen.apron,

  'wool-throw': living.throwBlanket,
  'stoneware-vase': plants.vase,
  'table-lamp': lights.lamp,
  'soy-candle': lights.candle,
  'terracotta-pot': plants.pottedPlant,
  'linen-cushion': living.cushion,
  'striped-cushion': living.stripedCushion,
  'lounge-chair': living.chair,
  'oak-stool': living.stool,
  'side-table': living.sideTable,
  'jute-rug': living.rug,
  'wall-clock': living.clock,
  'round-mirror': living.mirror,
  'botanical-print': living.print,
  'paper-pendant': lights.pendant,
  'garden-lantern': lights.lantern,
  'beeswax-candles': lights.tallCandles,
  'storage-basket': living.ropeBasket,
  'watering-can': plants.wateringCan,
  'bud-vases': plants.budVases,

  'windowsill-fig': plants.pottedPlant,
  'copper-can': plants.wateringCan,
  'meadow-vase': plants.vase,
  'mud-boots': wear.boots,

  'bath-towel': bath.towels,
  'waffle-robe': bath.robe,
  'linen-bedding': bath.bedding,
  'olive-soap': bath.soap,
  'hot-water-bottle': bath.warmBottle,

  'linen-notebook': paper.notebook,
  'gift-card': paper.giftCard,
  'brass-pen': paper.pen,
  'wooden-blocks': paper.blocks,
  'greeting-cards': paper.cards,
  'gift-wrapping': paper.present,
};
