/*
 * Starts the stage and builds the gallery last, because its controls use the two fonts and the
 * pictures of both atlases. Each `await` holds back the steps after it.
 */
import { defineFont, loader, stage } from '../engine';
import { Gallery } from './Gallery';

const load = (files: readonly string[]) => new Promise<void>((done) => loader.load(files, { done }));

// `gallery.html?canvas` uses the renderer of devices without graphics hardware.
await stage.start(location.search === '?canvas' ? { renderer: 'canvas' } : {});
await defineFont('title', '"ZCOOL KuaiLe", sans-serif', 'res/font/title.woff2');
await defineFont('digits', '"Baloo 2", sans-serif', 'res/font/digits.woff2');
await load(['res/atlas/comp.atlas', 'res/atlas/common.atlas']);
stage.addChild(new Gallery());
