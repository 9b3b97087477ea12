using Dravon.Loading;
using Dravon.Loading.AssetBundles;

namespace Kelmo.App;

/// <summary>What a parent has marked while tidying up.</summary>
public sealed class GameDeleter
{
    public List<ClassSlot> m_deletelist = [];

    public void OnGameToggle(ClassSlot game)
    {
        game.ToggleSelected();
        if (!m_deletelist.Remove(game)) m_deletelist.Add(game);
    }

    public void DeleteGames()
    {
        foreach (ClassSlot game in m_deletelist)
        {
            game.ToggleSelected();
            Remove(game.GetContent());
        }
    }

    /// <summary>Removes what was stored for a slot.</summary>
    public static void Remove(GameProperties content)
    {
        if (content.isAddressable) LoadingManager.Instance.ClearCache(content.mainScene);
        else if (content.bundleAddress == "") AssetBundleController.Instance.ExcludeVideo(content.mainScene);
        else AssetBundleController.Instance.ExcludeBundle(content.bundleAddress, AppController.SELECTED_WEEK);
    }
}
