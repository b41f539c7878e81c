import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { Image } from '@/components/ui/Image';
import { utilsQueryService } from '@/services/utils/utilsQueryService';
import type { DesignSettings } from '@/stores/branding';
import { isPluginOn, useShopInfoStore } from '@/stores/shopInfo';

interface ProductStickerProps {
  /** The bare id. */
  productId: string;
  settings?: DesignSettings;
}

/** The small picture that the merchant stuck on a product; one request brings those of all products. */
export function ProductSticker({ productId, settings }: ProductStickerProps) {
  const isOn = useShopInfoStore(({ shopInfo }) => isPluginOn(shopInfo, 'product_stickers'));
  const { data } = useQuery({ ...utilsQueryService.productStickers(), enabled: isOn });
  const address = isOn && data?.data.data?.[productId];
  return address ? <Sticker key={address} address={address} settings={settings} /> : null;
}

function Sticker({ address, settings }: { address: string; settings?: DesignSettings }) {
  const width = Number(settings?.width) || 40;
  const height = Number(settings?.height) || 18;
  const [ratio, setRatio] = useState<number>();
  // A box of the picture's own proportions stands flush in its corner.
  const box = ratio && { width: Math.min(width, height * ratio), aspectRatio: ratio };
  return (
    <Image
      source={address}
      resizeMode="contain"
      showSkeleton={false}
      onLoad={({ source }) => setRatio(source.width / source.height || undefined)}
      style={box || { width, height }}
    />
  );
}
