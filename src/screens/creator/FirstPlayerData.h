#pragma once
class DataSysUser;

// What a new player starts with: a little money, a first shop in which they work, some food, a practice book and the
// clothes that they wear. Call it when the record holds the finished character and its world exists.
void WriteFirstPlayerData(DataSysUser &data);
