import { createActionGroup, payload } from '../kit/createActionGroup';

export interface MenuHomeEntry {
  /** The feature code, which says what the entry opens. */
  type: number;
  name: string;
  /** A picture of the app's image table; without one, `iconMaterial` names a glyph. */
  icon?: string;
  iconMaterial?: string | null;
  width: number;
  permission?: string;
}

export interface MenuHomeState {
  /** The employee's favourites, in their order. */
  data: MenuHomeEntry[];
}

export const menuHomeGroup = createActionGroup('MenuHome', {
  menuSaveRequest: ['MENU_SAVE_REQUEST', payload<{ data: MenuHomeEntry[] }>],
  menuClearRequest: ['MENU_CLEAR_REQUEST'],
});

const initialState: MenuHomeState = {
  data: [
    { type: 67, name: 'Tạo đơn thuốc mới', icon: 'create_order', width: 45, iconMaterial: null },
    { type: 4, name: 'Sản phẩm', icon: 'icon_product', width: 54, iconMaterial: null },
    { type: 24, name: 'Giá thị trường', icon: 'market_price', width: 58, iconMaterial: null },
    { type: 68, name: 'Store Execution', icon: 'bgCampaign', width: 40, iconMaterial: null },
  ],
};

export const menuHomeReducer = menuHomeGroup.createSlice<MenuHomeState>(initialState, {
  MENU_SAVE_REQUEST: (state, { data }) => ({ ...state, data }),
  MENU_CLEAR_REQUEST: () => initialState,
});
