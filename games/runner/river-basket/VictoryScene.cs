namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>The princess has found the basket; the sister and the mother are there too.</summary>
static class VictoryScene
{
    public static void Build(Scene scene)
    {
        Term[] end = Texts.Story("end");
        scene.Add(new Canvas
        {
            new Papyrus(new NM2_PapirusFinal
            {
                finalTextsPortuguese = [.. end.Select(page => page.Pt)], finalTextsEnglish = [.. end.Select(page => page.En)], finalTextsSpanish = [.. end.Select(page => page.Es)],
            }, StoryPictures.After()),
        });
    }
}
