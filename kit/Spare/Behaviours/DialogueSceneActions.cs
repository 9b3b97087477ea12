/*
 * Hands over the item chosen beforehand: it goes into the inventory that was looked up once at
 * creation and is then equipped by its ItemID.
 */
using Kelmo.TopDown;

/// <summary>Gives the hero a present after a talk, right into his hand.</summary>
public sealed class DialogueSceneActions : Component
{
    public InventoryItem? currentRewardItem;

    CharacterInventory? targetInventory;

    public void SetInventoryItemRegistry(InventoryItem item) => currentRewardItem = item;

    public void AddItemToPlayer(int quantity)
    {
        // Without an inventory or a chosen item nothing is given; the log tells.
        if (!targetInventory.Alive() || currentRewardItem is null)
        {
            World.Current.Log.Write("Inventory name invalid");
            return;
        }
        targetInventory.AddItem(currentRewardItem, quantity);
        targetInventory.EquipWeapon(currentRewardItem.ItemID);
    }

    protected override void OnCreated() => targetInventory = Scenes.Find<CharacterInventory>();
}
