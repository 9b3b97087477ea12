namespace Kelmo.Games.GiraGira;

/// <summary>Something on the stage that can be chosen.</summary>
public sealed class ClickItem : Component
{
    public required bool IsCorrect;
}

/// <summary>One tap on one of several pictures decides the turn.</summary>
public class MiniGameClickToSelect : MiniGameBase
{
    readonly Template correctImage = new(() => new Prop(Pictures.Halo, name: "Halo"));

    public void OnGameClicked(ClickItem item)
    {
        if (!IsPlaying) return;
        if (item.IsCorrect) ShineOn(item.Object);
        else LoseAt(item.Object.WorldPosition, right: Scenes.FindAll<ClickItem>().First(it => it.IsCorrect).Object);
    }

    void ShineOn(SceneObject chosen)
    {
        SceneObject halo = correctImage.Copy(Object, at: chosen.WorldPosition);
        halo.Index = chosen.Index;                                    // right behind it
        halo.Alpha = 0;
        halo.FadeTo(1, 1);
        chosen.PunchScale(new Vector2(0.15f), 0.6f, vibrato: 4);
        VictoryRoutine();
    }
}

/// <summary>One tap on one of several shadows decides the turn: which one belongs to the thing in the light?</summary>
public sealed class MiniGameQualASombra : MiniGameClickToSelect
{
    public void OnOptionSelected(ClickItem item) => OnGameClicked(item);
}
