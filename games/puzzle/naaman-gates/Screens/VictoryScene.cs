namespace Kelmo.Games.HistoriaNaama2;

/// <summary>Naaman comes up from his seventh dip; three balloons tell how he got well.</summary>
static class VictoryScene
{
    public static void Build(Scene scene)
    {
        var victory = new HN2_VictoryManager { music = Sounds.Music("praise") };
        LastPicture.Build(scene);
        List<SceneObject> balloons = StoryBalloons.Of(Texts.Story("end"), at: (-257, 262), victory.Victory, buttonsBelow: 128);
        balloons[0].Active = true;
        scene.Add(new SceneObject("Victory") { victory }, new Canvas { balloons, TopRow.Home(victory.Victory) });
    }
}

public sealed class HN2_VictoryManager : PanelVictory
{
    public void Victory() => Congratulations();
}
