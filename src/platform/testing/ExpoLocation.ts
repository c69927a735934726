const undetermined = async () => ({ status: 'undetermined' });

export const getForegroundPermissionsAsync = undetermined;
export const requestForegroundPermissionsAsync = undetermined;
