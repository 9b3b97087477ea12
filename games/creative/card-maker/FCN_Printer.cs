using Kelmo.Games.GreetingCards;

namespace Varnik.Kelmo.Games.VadudirOzEzizide;

/// <summary>Takes the card's picture on plain white, with the program's name on it, and gives it to the family.</summary>
public sealed class FCN_Printer : CardPrinter
{
    /// <summary>Shown only while the picture is taken, and so is the white ground.</summary>
    public required SceneObject kelmoLogo;

    public SceneObject whiteBg = null!, backGroundObject = null!;

    public override IEnumerator<Wait> takeScreenShot()
    {
        Decorate(true);
        yield return Wait.EndOfFrame;
        yield return Wait.EndOfFrame;
        Capture();                                                    // the family's own folder may have room all the same
        Decorate(false);
        yield return Wait.Frame;                                      // taking the picture was enough work for one
        Give(AtHome.Shelf());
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
