namespace Kelmo.Games.SansaoEDalila;

/// <summary>Two pages: a hand shows how, then the child tries it on a pillar.</summary>
public sealed class SD1_Tutorial : PageTurner
{
    public void NextTutorialPage() => NextPanel();
}
