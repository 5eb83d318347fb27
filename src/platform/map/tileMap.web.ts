import * as Leaflet from "leaflet";

import type { MapHandle, Region } from "./contract";
import { drawTown, TILE } from "./drawTown.web";

/**
 * The address is a template with {z}, {x} and {y}. Without one the map shows an invented town and needs no
 * network.
 */
const TILE_ADDRESS = process.env.EXPO_PUBLIC_MAP_TILES;

/** A map without controls needs only these few of Leaflet's style rules. */
const RULES = `
.leaflet-pane, .leaflet-layer, .leaflet-tile-container, .leaflet-tile { position: absolute; left: 0; top: 0 }
.leaflet-container { overflow: hidden; touch-action: none; user-select: none; cursor: grab; outline-offset: -2px }
.leaflet-tile { pointer-events: none }
.leaflet-zoom-animated { transform-origin: 0 0 }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1) }`;

document.head.append(Object.assign(document.createElement("style"), { textContent: RULES }));

class Town extends Leaflet.GridLayer {
  protected override createTile({ x, y, z }: Leaflet.Coords): HTMLElement {
    const tile = Object.assign(document.createElement("canvas"), { width: 2 * TILE, height: 2 * TILE });
    // Tiles at a fractional zoom would leave hairlines between them.
    tile.style.scale = "1.002";
    const pen = tile.getContext("2d");
    pen?.scale(2, 2);
    if (pen) drawTown(pen, x, y, z);
    return tile;
  }
}

const cosine = (degrees: number) => Math.cos((degrees * Math.PI) / 180);

/** Fills the element with a map; `report` gets the region at the end of each move. */
export function showMap(
  element: HTMLElement,
  start: Region,
  report: (region: Region) => void,
): MapHandle & { remove(): void } {
  const map = Leaflet.map(element, {
    zoomSnap: 0,
    zoomControl: false,
    attributionControl: false,
    scrollWheelZoom: false,
    doubleClickZoom: false,
    touchZoom: false,
    boxZoom: false,
    trackResize: false,
    fadeAnimation: false,
  });
  const zoomOf = ({ longitudeDelta }: Region) => Math.log2((360 * map.getSize().x) / (TILE * longitudeDelta));
  const show = (region: Region, animate: boolean) =>
    map.setView([region.latitude, region.longitude], zoomOf(region), { animate });

  function shownRegion(): Region {
    const { lat, lng } = map.getCenter().wrap();
    const { x, y } = map.getSize();
    const degreesPerPoint = 360 / (TILE * 2 ** map.getZoom());
    return {
      latitude: lat,
      longitude: lng,
      latitudeDelta: y * degreesPerPoint * cosine(lat),
      longitudeDelta: x * degreesPerPoint,
    };
  }

  show(start, false);
  (TILE_ADDRESS ? Leaflet.tileLayer(TILE_ADDRESS) : new Town()).addTo(map);

  // The library drops a new view during a zoom, so that view waits for the zoom's end.
  let isZooming = false;
  let waiting: Region | undefined;
  map.on("zoomanim", () => (isZooming = true));
  map.on("moveend", () => {
    const next = waiting;
    isZooming = false;
    waiting = undefined;
    if (next) show(next, true);
    else report(shownRegion());
  });

  // A hidden screen has no size; the map keeps the last one that it had.
  const sizes = new ResizeObserver(() => element.clientWidth > 0 && map.invalidateSize({ animate: false }));
  sizes.observe(element);

  return {
    animateToRegion(region) {
      if (isZooming) waiting = region;
      else show(region, true);
    },
    remove() {
      sizes.disconnect();
      map.off("moveend");
      // A running zoom ends by a timer that still needs the map, so the map is removed afterwards.
      if (isZooming) map.once("zoomend", () => setTimeout(() => map.remove()));
      else map.remove();
    },
  };
}
