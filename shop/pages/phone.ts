import { html } from './html';

/** The app at phone size in any window, scaled down where that is too small. A start link after `#` is handed on to it. */
export const phonePage = html`<!doctype html>
<html lang="tr">
<head><script>frameElement?.beforeContent?.(window)</script>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Shop</title>
<link rel="icon" href="data:,">
<style>
body { margin: 0; height: 100dvh; overflow: hidden; background: #ddd }
iframe { position: absolute; top: 50%; left: 50%; width: 390px; height: 844px; margin: -422px -195px; border: 0; background: #fff }
</style>
</head>
<body>
<iframe title="Shop" allow="camera; geolocation; clipboard-write; web-share; fullscreen; xr-spatial-tracking"></iframe>
<script>
const frame = document.querySelector('iframe');
const fit = () => { frame.style.transform = 'scale(' + Math.min(1, innerWidth / 390, innerHeight / 844) + ')' };
addEventListener('resize', fit);
fit();
frame.src = '/app/' + location.hash;
frame.focus();
</script>
</body>
</html>`;
