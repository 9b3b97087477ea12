using System.Globalization;
using Kelmo;

namespace Dravon.Mekto.UI;

/// <summary>What the title screen's buttons do.</summary>
public sealed class TitleCanvas : Component
{
    public void PlayButton() => MinigameManager.instance?.PlayNext();

    public void ExitButton() => MinigameManager.instance?.LeaveMinigame();
}

/// <summary>Tells the result: "Score: 7".</summary>
public sealed class FinalCanvas : Component
{
    /// <summary>Where the game keeps its result, see <see cref="MinigameSaveManager"/>.</summary>
    public string scoreDataKey = "";

    /// <summary>The word for it, a term of the translations.</summary>
    public string scoreTerm = "";

    public string scoreprefix = "";

    /// <summary>Has a "{0}" for the result.</summary>
    public string scoresufix = ": {0}";

    public Action<string>? OnGetScore;

    public void CallCongratulation() => MinigameManager.instance?.Congratulation();

    protected override void OnFirstFrame()
    {
        if (scoreTerm == "" || MinigameSaveManager.GetValue(scoreDataKey) is not string score) World.Current.Log.Write("scoreDataKey not found");
        else OnGetScore?.Invoke(scoreprefix + Texts.Get(scoreTerm) + string.Format(CultureInfo.InvariantCulture, scoresufix, score));
    }
}
