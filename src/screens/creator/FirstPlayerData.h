#pragma once
class DataSysUser;

// What a new player starts with: a little money, a first shop with one worker in it, some food and the clothes they
// stand in. The record holds the finished character; its world has been made.
void WriteFirstPlayerData(DataSysUser &data);
