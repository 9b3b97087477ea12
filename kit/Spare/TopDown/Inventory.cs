namespace Kelmo.TopDown;

public sealed record InventoryItem(string ItemID);

/// <summary>What a character carries, and what of it he has in his hand.</summary>
public sealed class CharacterInventory : Component
{
    public Dictionary<InventoryItem, int> MainInventory { get; } = [];

    public string? CurrentWeapon { get; private set; }

    public void AddItem(InventoryItem item, int quantity) => MainInventory[item] = MainInventory.GetValueOrDefault(item) + quantity;

    public void EquipWeapon(string itemID)
    {
        if (MainInventory.Keys.Any(item => item.ItemID == itemID)) CurrentWeapon = itemID;
    }
}
