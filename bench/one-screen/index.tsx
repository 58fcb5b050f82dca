import BottomSheet, { BottomSheetView } from '@gorhom/bottom-sheet';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore, createSlice } from '@reduxjs/toolkit';
import { FlashList } from '@shopify/flash-list';
import { registerRootComponent } from 'expo';
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider, useSelector } from 'react-redux';
import { persistReducer, persistStore } from 'redux-persist';
import { PersistGate } from 'redux-persist/integration/react';
import createSagaMiddleware from 'redux-saga';
import { takeLatest } from 'redux-saga/effects';

// This is the smallest app with our libraries: it has only a text field and a plain list. The
// benchmark compares the guest app with it.

const rows = createSlice({
  name: 'rows',
  initialState: Array.from({ length: 500 }, (_, index) => `Row ${index + 1}`),
  reducers: { touch: (state) => state },
});

const sagaMiddleware = createSagaMiddleware();
const store = configureStore({
  reducer: {
    rows: persistReducer({ key: 'rows', storage: AsyncStorage, whitelist: [] }, rows.reducer),
  },
  middleware: (defaults) => defaults({ serializableCheck: false }).concat(sagaMiddleware),
});
sagaMiddleware.run(function* () {
  yield takeLatest(rows.actions.touch, () => {});
});
const persistor = persistStore(store);

type State = ReturnType<typeof store.getState>;

function Rows() {
  const data = useSelector((state: State) =>
    Object.values(state.rows).filter((row) => typeof row === 'string'),
  );
  return (
    <View style={styles.page}>
      <Field />
      <FlashList data={data} renderItem={({ item }) => <Row title={item} />} />
      <BottomSheet index={-1} snapPoints={['40%']}>
        <BottomSheetView>
          <Text>Sheet</Text>
        </BottomSheetView>
      </BottomSheet>
    </View>
  );
}

function Field() {
  const [text, setText] = useState('');
  return <TextInput value={text} onChangeText={setText} style={styles.field} />;
}

/**
 * A row is as high as a hotel's card, so that the same number of rows scrolls past in both apps.
 */
function Row({ title }: { title: string }) {
  return (
    <View style={styles.row}>
      <Image source={{ uri: `/pictures/hotel/${title}/0.svg` }} style={styles.picture} />
      <Text role="heading">{title}</Text>
      <Text>A few words about it</Text>
      <Text>What it costs</Text>
    </View>
  );
}

const Tab = createBottomTabNavigator();
const Stack = createNativeStackNavigator();
const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="Rows" component={Rows} />
  </Tab.Navigator>
);

registerRootComponent(() => (
  <GestureHandlerRootView style={styles.page}>
    <Provider store={store}>
      <PersistGate persistor={persistor}>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Home" component={Tabs} />
          </Stack.Navigator>
        </NavigationContainer>
      </PersistGate>
    </Provider>
  </GestureHandlerRootView>
));

const styles = StyleSheet.create({
  page: { flex: 1 },
  field: { padding: 16 },
  row: { height: 300, gap: 12, padding: 16 },
  picture: { height: 128 },
});
