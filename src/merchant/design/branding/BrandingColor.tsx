import { TextInput } from '@/components/ui/TextInput';
import { useAdminBrandingStore } from '@/stores/adminBranding';

type ColorField = 'app_name_color' | 'button_background_color' | 'button_text_color';

interface BrandingColorProps {
  field: ColorField;
  label: string;
}

/** A colour of the branding. Who leaves the field empty gets the saved colour back. */
export function BrandingColor({ field, label }: BrandingColorProps) {
  const color = useAdminBrandingStore((state) => state.brandingDraft[field]);
  const { setBrandingDraft } = useAdminBrandingStore.getState();
  const restore = (text: string) => {
    const saved = useAdminBrandingStore.getState().brandingBase;
    if (!text && saved) setBrandingDraft({ [field]: saved[field] });
  };
  return (
    <TextInput
      type="color"
      label={label}
      value={color ?? ''}
      onChangeValue={(text) => setBrandingDraft({ [field]: text })}
      onBlur={restore}
    />
  );
}
