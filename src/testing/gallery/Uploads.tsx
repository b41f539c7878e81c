import { useState } from 'react';
import { View } from 'react-native';
import { ImageUpload } from '@/components/ui/ImageUpload';
import { toDemo } from '@/platform/demo';

const banner = toDemo('https://cdn.quenlo.test/products/bath-towel-white.webp?v=1');

export default function Uploads() {
  const [logo, setLogo] = useState<string | null>('');
  const [splash, setSplash] = useState<string | null>(banner);
  return (
    <View style={{ gap: 24 }}>
      <ImageUpload
        title="Logo"
        description="Recommended size: 450x90 px."
        imageUrl={logo}
        maxSize={1}
        maxSizeError="Try again, maximum allowed size is 1,024 KB"
        aspectRatio={5}
        resizeMode="contain"
        onChangeImage={setLogo}
      />
      <ImageUpload title="" imageUrl={splash} aspectRatio={1.5} onChangeImage={setSplash} />
      <ImageUpload title="Sent already" imageUrl={banner} disable />
    </View>
  );
}
