// The least that an app of this stack can be: a thousand lines of text and a second tab. What the real one is held to.
import 'expo';
import 'react-native-gesture-handler';
import { ApolloClient, HttpLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { FlashList } from '@shopify/flash-list';
import { AppRegistry, Text } from 'react-native';

const client = new ApolloClient({ cache: new InMemoryCache(), link: new HttpLink({ uri: '/graphql' }) });
const lines = Array.from({ length: 1000 }, (_, index) => `Line ${index + 1}`);
const Tab = createBottomTabNavigator();

const Links = () => <FlashList data={lines} renderItem={({ item }) => <Text style={{ padding: 24 }}>{item}</Text>} />;
const Shop = () => <Text>Nothing here</Text>;

const App = () => (
  <ApolloProvider client={client}>
    <NavigationContainer>
      <Tab.Navigator>
        <Tab.Screen name="Links" component={Links} />
        <Tab.Screen name="Shop" component={Shop} />
      </Tab.Navigator>
    </NavigationContainer>
  </ApolloProvider>
);

AppRegistry.registerComponent('empty', () => App);
AppRegistry.runApplication('empty', { rootTag: document.getElementById('root'), initialProps: {} });
