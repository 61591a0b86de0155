/**
 * What Leaflet needs of its style sheet for tiles, markers and bare popups. It isn't imported as a CSS file, because the
 * bundler would link that from the app's page, where the first picture would wait for it.
 */
export const leafletCss = `
.leaflet-container { position: absolute; inset: 0; z-index: 0; overflow: hidden; touch-action: none; cursor: grab; -webkit-tap-highlight-color: transparent }
.leaflet-pane, .leaflet-layer, .leaflet-tile-container, .leaflet-tile, .leaflet-marker-icon { position: absolute; left: 0; top: 0; user-select: none }
.leaflet-tile-container { pointer-events: none }
.leaflet-tile:not(.leaflet-tile-loaded), .leaflet-proxy { visibility: hidden }
.leaflet-tile-pane { z-index: 1 }
.leaflet-marker-pane { z-index: 2 }
.leaflet-popup-pane { z-index: 3 }
.leaflet-popup { position: absolute }
.leaflet-interactive { cursor: pointer }
.leaflet-zoom-animated { transform-origin: 0 0 }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1) }
.user-location { box-sizing: border-box; border: 3px solid #fff; border-radius: 50%; background: #1a73e8; pointer-events: none }
`;
