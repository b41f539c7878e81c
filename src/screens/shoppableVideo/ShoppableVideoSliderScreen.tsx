import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { findElement } from '@/components/core/engine/findElement';
import { useBlocks } from '@/components/core/engine/useBlocks';
import { ActivityIndicator } from '@/components/product/ActivityIndicator';
import { Apology } from '@/components/ui/Apology';
import { useParams } from '@/routing/useParams';
import { ProductDetailHeader } from '@/screens/productDetail/components/ProductDetailHeader';
import { useCollection } from '@/services/collections/useCollection';
import { colors } from '@/theme/palette';
import { VideoFeed } from './VideoFeed';

/** A collection's videos over the full screen, one below the other and without end. */
export function ShoppableVideoSliderScreen() {
  const { collection_id, index } = useParams('ShoppableVideoSliderScreen');
  return <VideoSlider key={`${collection_id} ${index}`} />;
}

function VideoSlider() {
  const { collection_id, index = 0 } = useParams('ShoppableVideoSliderScreen');
  const { products = [], isLoading, ...list } = useCollection(collection_id);
  const [place, setPlace] = useState(index);
  const isFocused = useIsFocused();
  const header = findElement(useBlocks('product_detail').screenDefault, 'product_header');

  const drawBody = () => {
    if (isLoading) return <ActivityIndicator color={colors.white} style={styles.screen} />;
    if (products.length === 0)
      return <Apology isCover onRetry={list.hasFailed ? list.readAgain : undefined} />;
    return <VideoFeed {...list} products={products} place={place} onTurn={setPlace} />;
  };
  return (
    <View style={styles.screen}>
      {isFocused ? <StatusBar style="light" /> : null}
      <ProductDetailHeader
        product={products[place % products.length]}
        settings={{ ...header?.settings, icon_overlay: true, animated: true, show_title: false }}
      />
      {drawBody()}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.black } });
