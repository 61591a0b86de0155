import { html } from './html';

/** The app at phone size in a wide window. A start link after `#` is handed on to it. */
export const phonePage = html`<!doctype html>
<html lang="tr">
<head><script>frameElement?.beforeContent?.(window)</script>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Shop</title>
<link rel="icon" href="data:,">
<style>
body { margin: 0; display: grid; place-items: center; height: 100dvh; background: #ddd }
iframe { width: min(100vw, 390px); height: min(100dvh, 844px); border: 0; background: #fff }
</style>
</head>
<body>
<iframe title="Shop" allow="camera; geolocation; clipboard-write; web-share; fullscreen; xr-spatial-tracking"></iframe>
<script>document.querySelector('iframe').src = '/app/' + location.hash</script>
</body>
</html>`;
