namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>Bobs on the water. What would float on land is not there at all.</summary>
public sealed class NM2_FloatingObjects : Component, IContactListener
{
    public float moveQuantity = 0.12f;
    public float time_ = 0.9f;

    bool up;

    public void OnContactStay(Collider other)
    {
        if (other.Object.Find<NM2_ScenarioInformation>() is not null) Object.Destroy();
    }

    protected override void OnFirstFrame() => Bob();

    void Bob()
    {
        float way = up ? moveQuantity : -moveQuantity;
        up = !up;
        Object.SlideTo(Object.Position + new Vector2(0, way), time_, Ease.InOutSine).Then(Bob);
    }
}
