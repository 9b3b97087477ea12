namespace Kelmo.Games.TrabalhadoresVinha1;

/// <summary>What is seen when a bunch is caught: stars for the right colour; the wrong one bursts and sits on the worker's head.</summary>
sealed class Answers(SceneObject worker, Template stars, Template juice) : Component
{
    const float WearsIt = 1.3f;

    readonly SceneObject hat = new("Hat", at: (0, 150), scale: 0.55f, active: false) { new PopIn(), new Image(Pictures.Bunches.Map[GrapeColor.Blue]) };

    protected override void OnCreated()
    {
        worker.Add(hat);
        TV1_GameManager.Instance.Dispatcher.Subscribe<OnGrapeCollectedEvaluated>(caught =>
        {
            (caught.Correct ? stars : juice).Copy(at: caught.Grape.Object.WorldPosition - new Vector2(0, 60));
            if (!caught.Correct) PutOn(caught.Grape.CurrentSprite);
        });
    }

    void PutOn(Picture grapes)
    {
        hat.StopTweens();
        hat.Get<Image>().Picture = grapes;
        hat.Active = true;
        hat.Later(WearsIt, () => hat.Active = false);
    }
}

/// <summary>The cloth has the colour that is wanted, with its sign: there the child looks anyway.</summary>
sealed class ClothColour(Image left, Image right, Image sign) : Component
{
    protected override void OnCreated() => TV1_GameManager.Instance.Dispatcher.Subscribe<OnGrapeColorChanged>(call =>
    {
        left.Picture = right.Picture = Pictures.Cloths.Map[call.Color];
        sign.Picture = Pictures.Signs.Map[call.Color];
    });
}
