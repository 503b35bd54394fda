#pragma once
class DataSysMgr;

// The four data systems of an open save slot: built when one is loaded or begun, cleared on the way back to the login.
namespace DataSysFact
{
void Build(DataSysMgr &registry);
void Clear(DataSysMgr &registry);
} // namespace DataSysFact
