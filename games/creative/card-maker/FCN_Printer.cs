using Kelmo.Games.GreetingCards;

namespace Varnik.Kelmo.Games.VadudirOzEzizide;

/// <summary>Takes the card's picture on plain white, with the program's name on it, and gives it to the family.</summary>
public sealed class FCN_Printer : CardPrinter
{
    /// <summary>Shown only while the picture is taken, and so is the white ground.</summary>
    public required SceneObject kelmoLogo;

    /// <summary>The family has it.</summary>
    public required Action OnGiven { get; init; }

    public SceneObject whiteBg = null!, backGroundObject = null!;

    public override IEnumerator<Wait> takeScreenShot()
    {
        Decorate(true);
        yield return Wait.EndOfFrame;
        yield return Wait.EndOfFrame;
        bool isTaken = Capture();
        Decorate(false);
        if (!isTaken)
        {
            ShareSheet.TellLoss();
            yield break;
        }
        yield return Wait.Frame;                                      // taking the picture was enough work for one
        string text = LocalizationText2021.GetCorrectTextLocalized(
            "Veja que desenho lindo eu fiz para você!", "Check out this beautiful drawing I made for you!", "¡Mira qué dibujo lindo hice para ti!");
        ShareSheet.Show(Taken, "Lumipa", text, (result, target) =>
        {
            World.Current.Log.Write($"Share result: {result}, selected app: {target}");
            if (result == ShareResult.Saved) OnGiven();
        }, clip => SoundManager.PlaySound(clip), AtHome.Shelf());
    }

    protected override void OnFirstFrame()
    {
        whiteBg = Scenes.Find("White Bg")!;
        whiteBg.Active = false;
        base.OnFirstFrame();
        backGroundObject = Scenes.Find("Background2")!;
    }

    void Decorate(bool on)
    {
        kelmoLogo.Active = whiteBg.Active = on;
        backGroundObject.Active = !on;
    }
}
