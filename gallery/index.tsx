/// <reference types="expo/types/global" />
import { swipeByMouse } from '@tarvilo/ui-kit';
import { registerRootComponent } from 'expo';
import { useSyncExternalStore } from 'react';
import { loadFonts } from '../app/lib/fonts';
import { Catalogue } from './Catalogue';
import './page.css';
import { Stage } from './Stage';

loadFonts();
swipeByMouse();

function subscribe(onChange: () => void) {
  window.addEventListener('hashchange', onChange);
  return () => window.removeEventListener('hashchange', onChange);
}

/** Shows the catalogue, or only one component if the URL ends with `#` and its name. */
function Gallery() {
  const name = useSyncExternalStore(subscribe, () => window.location.hash.slice(1));
  return name ? <Stage key={name} name={name} /> : <Catalogue />;
}

registerRootComponent(Gallery);
