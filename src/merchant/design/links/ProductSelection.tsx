import { useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { useTranslation } from '@/i18n/translator';
import { productsQueryService } from '@/services/products/productsQueryService';
import { listedByShopify } from '@/services/search/listedProducts';
import { addShopifyPrefix } from '@/utils/shopifyId';
import { usePaused } from '@/utils/usePaused';
import type { PickerProps } from './PickerProps';
import { SearchedChoices } from './SearchedChoices';

/** Picks a product of the shop; its value is the bare id. */
export function ProductSelection(props: PickerProps) {
  const { t } = useTranslation();
  const [text, setText] = useState('');
  const query = usePaused(text);
  const { data, ...list } = useInfiniteQuery({
    ...productsQueryService.getProducts({ query, sortKey: 'RELEVANCE', reverse: false, limit: 20 }),
    enabled: !props.disable,
    select: listedByShopify,
  });
  const [first] = useState(props.value);
  const detail = useQuery({
    ...productsQueryService.getProductDetail(addShopifyPrefix(first)),
    enabled: Boolean(first),
  });
  return (
    <SearchedChoices
      {...props}
      label={t('zudovod_notif:manual_navigate_option4')}
      text={text}
      onChangeText={setText}
      nodes={data?.nodes}
      first={detail.data?.data.data.product}
      list={list}
    />
  );
}
