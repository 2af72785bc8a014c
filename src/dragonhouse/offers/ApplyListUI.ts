import { layout } from '../../engine';
import {
  banner,
  cover,
  emptyNote,
  image,
  inks,
  label,
  page,
  plaque,
  roundButton,
  sheet,
  well,
  words,
} from '../../ui/parts';
import { featureLine, gradeLine, skillPlaces } from '../card/traits';
import { offerList, viewSwitch } from './OffersScreen';

/** The player's dragon above, the applications for it below. */
export class ApplyListUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('img_Mask', 0.7),
    sheet(20, 150, 710, 232),
    page(14, 386, 722, 804),
    plaque(200, 124, 320, 68),
    {
      type: 'Clip',
      var: 'clip_Origin',
      props: { x: 216, y: 136, width: 40, height: 40, skin: 'common/clip_shuxing.png' },
    },
    label('lab_Name', { x: 258, y: 137, width: 200, align: 'center', font: 'title', fontSize: 33, color: inks.light }),
    image('img_sex', { x: 462, y: 136, width: 40, height: 40 }),
    {
      type: 'Clip',
      var: 'clip_heroQua',
      props: { x: 44, y: 196, width: 140, height: 140, skin: 'unpack/comp/clip_wpk.png' },
    },
    image('onOpenList', { x: 54, y: 206, width: 120, height: 120 }),
    well(198, 206, 500, 84),
    words('特征', { x: 212, y: 216, fontSize: 19, color: inks.quiet }),
    ...featureLine(258, 211, 34, 40),
    ...gradeLine(206, 250, 122),
    ...skillPlaces(204, 294, 6, 82),
    ...banner('lab_Title', '申请列表', 372, 'middle'),
    offerList(65, 472, 612),
    emptyNote('lab_NullTip', '还没有收到申请', 800),
    ...viewSwitch(297, 1100),
    roundButton('btn_Close', 'common/btn_close.png', 676, 122, { name: 'btnClose' }),
  ],
}) {}
