namespace Kelmo.Games.JesusAndaSobreAsAguas2;

/// <summary>Kiro has arrived. They go to the boat together, and the wind stops.</summary>
public sealed class JAA2_VictoryController(Term[] m_texts, SceneObject[] m_scenes)
    : StoryPages(m_texts, m_scenes, atEnd: () => CongratulationsController.Show("GameSelection"), isTyped: true);

static class VictoryScene
{
    static readonly AudioClip music = Sounds.Music("praise", new Dress(Shift: -3, Lead: "horn"));

    public static void Build(Scene scene)
    {
        SceneObject[] pages = [Hands(), Walking(), InTheBoat()];
        foreach (SceneObject page in pages.Skip(1)) page.IsFarOff = true;
        scene.Add(new SceneObject("Music") { new BackgroundMusic(music) }, new Canvas { new JAA2_VictoryController(Texts.Story("end"), pages) });
    }

    /// <summary>Kiro is still in the water up to his chest.</summary>
    static SceneObject Hands()
    {
        var sea = new Seascape(0.4f, isStormy: false);
        sea.Water.Carry(new Person(Cast.Jesus with { Stance = new Pose(new(-42, -62), new(86, -70)) { Turn = 0.5f } }, scale: 1.5f, facesLeft: false),
            x: -130, layer: 3, draught: 4, width: 130);
        sea.Water.Carry(new Person(Cast.Kiro with { Stance = new Pose(new(-80, -118), new(58, -104)) { Turn = -0.5f } }, scale: 1.5f, facesLeft: false),
            x: 84, layer: 3, draught: 64, width: 150);
        return Page(sea);
    }

    static SceneObject Walking()
    {
        var sea = new Seascape(0.25f, isStormy: false);
        sea.Water.Carry(new Boat(Hull.Fishing, Cast.Peter, Cast.Andrew) { Scale = new(0.7f), Wind = () => 0.5f }, x: 330, layer: 1);
        sea.Water.Carry(new SceneObject("Jesus and Kiro", scale: 1.5f) { new LivingView(new Pair(Cast.Jesus, Cast.Kiro, Touch.HandInHand)) },
            x: -170, layer: 3, draught: 4, width: 200);
        return Page(sea);
    }

    static SceneObject InTheBoat()
    {
        var sea = new Seascape(0, isStormy: false);
        sea.Water.Carry(new Boat(Hull.Fishing, Cast.Peter, Cast.Jesus, Cast.Kiro) { Scale = new(1.15f), Wind = () => 0 }, x: 0, layer: 3);
        return Page(sea);
    }

    static SceneObject Page(Seascape sea, params SceneObject[] inFront) => new("Picture", active: false) { sea.All, inFront };
}
