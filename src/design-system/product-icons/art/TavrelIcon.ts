import { filteredWindow } from '../masters/filteredWindow';

export const TavrelIcon = () => filteredWindow(0);
