using Dravon.UI;

namespace Kelmo.App;

// Parents remove fetched games here. Children don't get this far.
public sealed partial class GameSelection
{
    public void SetManageClick(bool value)
    {
        m_deleter = value ? new GameDeleter() : null;
        if (!value) foreach (ClassSlot slot in m_classSlots) slot.DestoggleSelect();
    }

    public void OnExcludeClick() => PopupModal.Show(Texts.Get(AppConstants.REMOVE_SELECTED_ITEMS), null,
        new ModalButton(Texts.Get("No"), null), new ModalButton(Texts.Get("Yes"), Exclude));

    void Exclude()
    {
        m_deleter?.DeleteGames();
        onExcludeConfirm?.Invoke();
        foreach (ClassSlot slot in m_classSlots) slot.CheckState();
    }
}
