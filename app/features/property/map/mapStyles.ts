/**
 * The styles that the map library needs for its layers and zoom buttons. Its own style sheet
 * contains pictures, which the bundler does not support, and would load with the first screen.
 * Tiles overlap by a pixel, because browsers leave thin gaps between scaled ones.
 */
export const mapStyles = `
.leaflet-container { overflow: hidden; touch-action: none; user-select: none }
.leaflet-pane, .leaflet-pane > svg, .leaflet-layer, .leaflet-tile-container, .leaflet-tile,
.leaflet-marker-icon { position: absolute; top: 0; left: 0 }
.leaflet-tile-pane { z-index: 1 }
.leaflet-overlay-pane { z-index: 2 }
.leaflet-marker-pane { z-index: 3 }
.leaflet-pane > svg, .leaflet-marker-icon { pointer-events: none }
.leaflet-tile { visibility: hidden; min-width: 257px; min-height: 257px }
.leaflet-tile-loaded { visibility: inherit }
.leaflet-zoom-animated { transform-origin: 0 0 }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s }
.leaflet-control-container { position: absolute; top: 92px; right: 12px; z-index: 4 }
.leaflet-bar a {
  display: block; width: 36px; margin-bottom: 1px; font: 20px/36px sans-serif; text-align: center;
  text-decoration: none; color: #20264a; background: #fff
}
.leaflet-bar a.leaflet-disabled { color: #c2c3c8 }
`;
