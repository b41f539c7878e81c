import { useRef } from 'react';
import { regexHomePage } from '@/routing/shopAddress';
import { isShopAddress } from '@/routing/shopHosts';

/**
 * A shop that has not opened yet asks for its password instead of showing a checkout, and leads whoever knows it to the
 * website's front page. Told each page that has loaded, this goes on to the checkout then.
 */
export function usePasswordPage(goOn: () => void) {
  const wasAsked = useRef(false);
  return (address: string) => {
    const [page = ''] = address.split(/[?#]/);
    if (!isShopAddress(page)) return;
    if (/\/password\/?$/.test(page)) wasAsked.current = true;
    else if (wasAsked.current && regexHomePage.exec(page)?.[0] === page) {
      wasAsked.current = false;
      goOn();
    }
  };
}
