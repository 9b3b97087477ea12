namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>Four strong friends pull: out of the house in a moment.</summary>
sealed class Rises : Component
{
    const float Pull = 9, Top = 14;

    float speed, risen;

    protected override void OnFrame()
    {
        speed += Pull * Time.Delta;
        risen += speed * Time.Delta;
        Object.Y += speed * Time.Delta;
        if (risen > Top) Object.Destroy();
    }
}
