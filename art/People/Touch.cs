namespace Art;

/// <summary>How two people touch each other; see <see cref="Pair"/>.</summary>
public enum Touch { Hug, HandInHand, ArmInArm, HandOnShoulder, Kneeling, OnTheBack, OnTheArm }
