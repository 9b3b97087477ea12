namespace Brotevo;

/// <summary>The baptism of Jesus, which begins when John has finished his talk and ends the level.</summary>
public sealed class WeekFourGameManager : TalkingWeekManager
{
    /// <summary>Letters of the level: where the view stands on the shore and at the river, and where Jesus stands in the river.</summary>
    const char ShoreView = 'C', RiverView = 'W', River = 'V';

    /// <summary>How deep one stands in the Jordan.</summary>
    const float Deep = 1.25f;

    JesusWeekTwoBehaviour m_jesusNpc = null!;
    JoaoBastiaWeekTwoBehaviour joao = null!;

    /// <summary>The baptism takes its course, and Kiro watches.</summary>
    public void HandleFinishAnimation() => m_jesusNpc.Run(HandleFinishGame, AnswerQuestion);

    internal override NpcBehaviour? Special(Cue cue) => cue.Person.Is switch
    {
        nameof(AnjoWeekTwoBehaviour) => new AnjoWeekTwoBehaviour().With(cue),
        nameof(GarotinhoWeekTwoBehaviour) => new GarotinhoWeekTwoBehaviour().With(cue),
        nameof(MocaWeekTwoBehaviour) => new MocaWeekTwoBehaviour().With(cue),
        nameof(PaisJoaoWeekTwoBehaviour) => new PaisJoaoWeekTwoBehaviour { OlderLadySprite = Cue.Face("Elizabeth") }.With(cue),
        nameof(JoaoBastiaWeekTwoBehaviour) => joao = new JoaoBastiaWeekTwoBehaviour
        {
            IntroductionConversation = cue.Hello, PosIntro = cue.Tells, FirstQuiz = cue.Asks,
        },
        nameof(JesusWeekTwoBehaviour) => m_jesusNpc = Jesus(cue),
        _ => null,
    };

    /// <summary>Nobody talks with Jesus by walking up to him.</summary>
    internal override void Dress(Scene scene, LevelMap map) => m_jesusNpc.Object.Child("Ear")!.Destroy();

    protected override void FinishTalk(NpcBehaviour npc)
    {
        if (npc is JoaoBastiaWeekTwoBehaviour) HandleFinishAnimation();
        else base.FinishTalk(npc);
    }

    JesusWeekTwoBehaviour Jesus(Cue cue)
    {
        Vector2 shore = cue.Place(char.Parse($"{cue.File.People.Length}"));
        var dove = new SceneObject("Dove", at: shore + new Vector2(5, 9), order: 2)
        {
            new SceneObject("Look", scale: LevelScene.Pixel * 0.8f) { new AnimalView(Animals.Dove) { FacesLeft = true } },
        };
        var light = new SceneObject("Light", at: shore, scale: LevelScene.Pixel * 1.4f, order: -3, active: false) { new Beam() };
        cue.World.Add(dove);
        cue.World.Add(light);
        return new JesusWeekTwoBehaviour
        {
            Conv1 = cue.Talk("Conv1"), Conv2 = cue.Talk("Conv2"), Conv3 = cue.Talk("Conv3"),
            Conv4 = cue.Talk("Conv4"), Conv5 = cue.Talk("Conv5"), Conv6 = cue.Talk("Conv6"),
            EspecialIntro = cue.Talk("EspecialIntro"), Ending = cue.Goodbye, FirstQuiz = cue.Asks,
            JoaoBatista = Cue.Face("John the Baptist"), OlderKiro = Cue.Face("Kiro"), joao = () => joao.Object, m_light = light, m_pomba = dove,
            m_jesusGoingToWaterSound = Sounds.Effect("splash"), m_pombaGoing = Sounds.Effect("dove"),
            WaterPos = cue.Place(River) - new Vector2(0, Deep), LandPos = shore, LandCamPosX = cue.Place(ShoreView).X, WaterCamPosX = cue.Place(RiverView).X,
            PombaLandPos = shore + new Vector2(1.3f, 2.3f), PombaFlySpeed = 2,
        };
    }
}
